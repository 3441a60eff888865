// Reads sounds from standard input and writes each as an OGG file, its length before it, to standard output.
// A sound: number of channels, samples in each, samples a second, start and length of its loop; then the channels.
// The encoder numbers each file by the clock. Here the same sound always gives the same file, so that players download it once.
Date.now = () => 0;

const { encoder: Encoder } = require("vorbis-encoder-js");
const { readFileSync } = require("fs");

const quality = 0.5; // on the scale from -0.1 to 1; some 170 kbit/s in stereo
const block = 4096;

async function main() {
  const input = readFileSync(0);
  for (let at = 0; at < input.length;) {
    const [channels, length, rate, loopStart, loopLength] = new Int32Array(input.buffer, input.byteOffset + at, 5);
    const samples = Array.from({ length: channels }, (_, channel) =>
      new Float32Array(input.buffer, input.byteOffset + at + 20 + channel * length * 4, length));
    at += 20 + channels * length * 4;
    write(await encode(samples, rate, loopLength > 0 ? { LOOPSTART: loopStart, LOOPLENGTH: loopLength } : {}));
  }
}

async function encode(samples, rate, tags) {
  const encoder = new Encoder(rate, samples.length, quality, tags);
  for (let start = 0; start < samples[0].length; start += block)
    encoder.encode(samples.map(channel => channel.slice(start, start + block)));
  return Buffer.from(await encoder.finish().arrayBuffer());
}

function write(file) {
  const length = Buffer.alloc(4);
  length.writeInt32LE(file.length);
  process.stdout.write(Buffer.concat([length, file]));
}

main();
