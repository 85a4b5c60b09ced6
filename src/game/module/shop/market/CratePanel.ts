import { eRunActionType } from '#common/widgets/BaseItemRender';
import type { CustomList } from '#common/widgets/CustomList';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';

/** A page of the market: its crates come in when it is first shown, and change in place from then on. */
export abstract class CratePanel extends BaseUxComponent {
  private isFilled = false;

  protected abstract get crates(): readonly unknown[];

  open(): void {
    this.part<CustomList>('list')!.updateSource(
      this.crates,
      this.isFilled ? eRunActionType.Null : eRunActionType.EnterEff4,
    );
    this.isFilled = true;
  }

  protected update(): void {
    this.part<CustomList>('list')!.updateSource(this.crates, eRunActionType.Null);
  }
}
