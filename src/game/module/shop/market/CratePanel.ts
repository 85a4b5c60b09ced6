import { eRunActionType } from '#common/widgets/BaseItemRender';
import type { CustomList } from '#common/widgets/CustomList';
import { usableRect } from '#core/stage/screen';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { TileLayout } from '#engine';

/** The market above and the lift below the crates, and a crate. */
const [AROUND, CRATE] = [660, 208];
/** Between two rows of small crates, at most, and above the first at least. */
const [GAP, ABOVE] = [40, 12];

/** A page of the market: its crates come in when it is first shown, and change in place from then on. */
export abstract class CratePanel extends BaseUxComponent {
  private isFilled = false;

  protected abstract get crates(): readonly unknown[];

  open(): void {
    this.spread();
    this.part<CustomList>('list')!.updateSource(
      this.crates,
      this.isFilled ? eRunActionType.Null : eRunActionType.EnterEff4,
    );
    this.isFilled = true;
  }

  /** On tall screens small crates stand farther apart, and in the middle. */
  private spread(): void {
    const { layout } = this.part<CustomList>('list')!;
    if (!(layout instanceof TileLayout)) return;
    const rows = Math.ceil(this.crates.length / layout.requestedColumnCount);
    const free = Math.max(0, usableRect().height - AROUND - rows * CRATE);
    layout.verticalGap = Math.min(GAP, free / (rows - 1));
    layout.paddingTop = ABOVE + (free - layout.verticalGap * (rows - 1)) / 2;
  }

  protected update(): void {
    this.part<CustomList>('list')!.updateSource(this.crates, eRunActionType.Null);
  }
}
