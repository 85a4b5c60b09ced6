import { Box, type Color, Group, Label, type TextRun } from '#engine';
import { TimerMgr } from '../time/TimerMgr.ts';
import { resCleaner } from './ResCleaner.ts';

/** Shows on the stage how much memory the pictures take, and whatever line a developer hands it. */
export class GPUDisplay extends Group {
  private readonly background: Box;
  private readonly labMemory = label(4);
  private readonly labTrace = label(34);
  private lastGPU = 0;

  constructor(
    private readonly textFlow: ((bytes: number, lastBytes: number) => TextRun[]) | null = null,
    fillAlpha = 0.4,
    color: Color = 0x000000,
  ) {
    super();
    this.touchEnabled = false;
    this.touchChildren = false;
    this.background = new Box({ fill: color, fillAlpha });
    this.background.width = 100;
    this.background.height = 80;
    for (const part of [this.background, this.labMemory, this.labTrace]) this.addChild(part);
  }

  trace(text: string): void {
    this.labTrace.text = text;
  }

  update(): void {
    const bytes = resCleaner.getGPUMemory();
    this.labMemory.textFlow = (this.textFlow ?? this.getTextFlow)(bytes, this.lastGPU);
    this.lastGPU = bytes;
    this.background.width = Math.max(this.labMemory.width, this.labTrace.width);
    this.background.height = this.labMemory.y + this.labMemory.height;
  }

  /** The memory, and in colour how it has changed. */
  getTextFlow(bytes: number, lastBytes: number): TextRun[] {
    const change = Math.ceil((bytes - lastBytes) / 1024);
    return [
      { text: `GPU ${(bytes / (1024 * 1024)).toFixed(2)}M ` },
      change < 0
        ? { text: `${change}K`, style: { textColor: 0x18fefe } }
        : { text: `+${Math.abs(change)}K`, style: { textColor: 0xffffff } },
    ];
  }

  protected override onAdded(): void {
    super.onAdded();
    TimerMgr.getInstance().doTimer(1000, 0, this.update, this);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    TimerMgr.getInstance().remove(this.update, this);
  }
}

function label(y: number): Label {
  const made = new Label();
  made.x = 4;
  made.y = y;
  return made;
}
