import type { Bytes, Later } from '../assets/files.ts';
import { soundOutput } from './output.ts';

/** A loaded sound. It can play many times at once. */
export class Sound {
  constructor(
    readonly name: string,
    private readonly samples: AudioBuffer | null,
  ) {}

  /** Plays it from its beginning, that many times over; 0 is without end. */
  play(loops = 0, volume = 1): SoundChannel {
    return new SoundChannel(this.name, this.samples, loops, volume);
  }
}

/** One playing of a sound. */
export class SoundChannel {
  isStopped = false;
  private _volume = 1;
  private readonly source: AudioBufferSourceNode | null = null;
  private readonly gain: GainNode | null = null;

  constructor(
    readonly name: string,
    samples: AudioBuffer | null,
    readonly loops: number,
    volume: number,
  ) {
    const output = soundOutput();
    if (output && samples) {
      this.gain = output.createGain();
      this.gain.connect(output.destination);
      this.source = output.createBufferSource();
      this.source.buffer = samples;
      this.source.loop = loops !== 1;
      this.source.connect(this.gain);
      this.source.onended = () => this.stop();
      this.source.start();
      if (loops > 1) this.source.stop(output.currentTime + loops * samples.duration);
    } else {
      silentChannels.push(this);
      if (silentChannels.length > 100) silentChannels.shift();
    }
    this.volume = volume;
  }

  /** From 0 to 1. */
  get volume(): number {
    return this._volume;
  }
  set volume(value: number) {
    this._volume = value;
    if (this.gain) this.gain.gain.value = value;
  }

  stop(): void {
    if (this.isStopped) return;
    this.isStopped = true;
    this.source?.stop();
    this.gain?.disconnect();
  }
}

/** The last hundred sounds that played where nothing can be heard, for tests. */
export const silentChannels: SoundChannel[] = [];

export function decodeSound(name: string, bytes: Bytes): Later<Sound> {
  const output = soundOutput();
  if (!output) return new Sound(name, null);
  // Decoding takes the bytes away: it gets a copy.
  return output.decodeAudioData(bytes.slice().buffer).then(samples => new Sound(name, samples));
}
