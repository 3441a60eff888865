-- Goes through what concerns the whole picture: the empty world, traces, fades, the field that grows and turns.
function Action()
  CameraBlurTrial()
  scr:ToDifferentDimension({ ATTACKER, TARGET })
  scr:SetBgColor(C(0.1, 0, 0.3), C(0.4, 0.1, 0.6), C(0.9, 0.4, 0.3), C(1, 0.8, 0.4), 20, 1.2)
  wait(20)
  scr:SetBgColorFade(s_Color.black, s_Color.black, s_Color.blue, s_Color.cyan, F(20))
  wait(25)
  scr:ToOriginalWorld({ ATTACKER, TARGET })
  scr:FadeFlash(s_Color.white, F(5), F(5), F(20))
  wait(40)
  scr:SetSkelColorTargetAll(C(1, 0.3, 0.3), F(10))
  scr:ChangeSkelFillShader(ATTACKER)
  scr:SetSkelFillAlpha(ATTACKER, 0.8, F(10))
  wait(20)
  scr:Exit()
end

function CameraBlurTrial()
  if trace then scr:CameraBlur(true, 0.15) end
  scr:TracingSkelObject(ATTACKER, F(3), F(20), F(40), C(0.4, 0.8, 1, 0.7))
  scr:Move(ATTACKER, V(-3, 0, 0), F(30), Down30)
  wait(30)
  scr:MoveToRelativePos(ATTACKER, ATTACKER, V(0, 0, 0), F(20), Up30, true)
  wait(20)
  scr:CameraBlur(false)
end
