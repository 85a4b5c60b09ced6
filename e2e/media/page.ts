import { resources } from '#engine/assets/ResourceLoader';
import { decodeSound, type SoundChannel } from '#engine/audio/Sound';
import { VideoPlayer } from '#engine/clip/VideoPlayer';

/** Makes small sounds and videos, which need no files. */
const tools = {
  resources,
  VideoPlayer,
  channels: [] as SoundChannel[],

  /** A tenth of a second as a WAV file. */
  async beep() {
    const samples = 4800;
    const file = new DataView(new ArrayBuffer(44 + samples * 2));
    const text = (at: number, letters: string) => {
      for (let i = 0; i < letters.length; i++) file.setUint8(at + i, letters.charCodeAt(i));
    };
    text(0, 'RIFF');
    text(8, 'WAVEfmt ');
    text(36, 'data');
    for (const [at, value] of [
      [4, 36 + samples * 2],
      [16, 16],
      [24, 48_000],
      [28, 96_000],
      [40, samples * 2],
    ] as const) {
      file.setUint32(at, value, true);
    }
    for (const [at, value] of [
      [20, 1],
      [22, 1],
      [32, 2],
      [34, 16],
    ] as const)
      file.setUint16(at, value, true);
    for (let i = 0; i < samples; i++) file.setInt16(44 + i * 2, Math.sin(i / 10) * 20_000, true);
    return decodeSound('beep', new Uint8Array(file.buffer));
  },

  /** The address of a short video in one colour. */
  async film(color: string) {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = 64;
    const pen = canvas.getContext('2d')!;
    const recorder = new MediaRecorder(canvas.captureStream(30));
    const parts: Blob[] = [];
    recorder.ondataavailable = event => parts.push(event.data);
    recorder.start();
    for (let i = 0; i < 15; i++) {
      pen.fillStyle = color;
      pen.fillRect(0, 0, 64, 64);
      await new Promise(requestAnimationFrame);
    }
    const stopped = new Promise(resolve => {
      recorder.onstop = resolve;
    });
    recorder.stop();
    await stopped;
    return URL.createObjectURL(new Blob(parts, { type: 'video/webm' }));
  },
};

declare global {
  var media: Media;
}
export type Media = typeof tools;
globalThis.media = tools;
