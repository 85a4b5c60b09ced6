import { App } from '#core/App';
import { GPUDisplay } from '#core/res/GPUDisplay';
import { clock, Label, stage } from '#engine';
import { NativeJSBridge } from '#platform/NativeJSBridge';

/** What the game costs: the memory of its pictures, the frames a second, and whatever line a developer hands it. */
export class PerformancePanel extends GPUDisplay {
  private readonly labFrames = Object.assign(new Label(), { x: 4, y: 64, textColor: '#FFFFFF' });
  private frames = 0;

  static find(): PerformancePanel | undefined {
    return stage.children.find(child => child instanceof PerformancePanel);
  }

  static toggle(): void {
    const shown = PerformancePanel.find();
    if (shown) shown.removeFromParent();
    else stage.addChild(new PerformancePanel());
    if (App.DeviceUtils.IsNative) NativeJSBridge.showFps(shown ? 'false' : 'true');
  }

  /** Once a second. */
  override update(): void {
    this.labFrames.text = `${this.frames} FPS`;
    this.frames = 0;
    super.update();
  }

  protected override onAdded(): void {
    super.onAdded();
    this.addChild(this.labFrames);
    clock.onTick(this.count, this);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    clock.offTick(this.count, this);
  }

  private count(): void {
    this.frames++;
  }
}
