import { ClosetEvents } from '#common/events/ClosetEvents';
import { IllustratedEvents } from '#common/events/IllustratedEvents';
import { TuJianBtnList } from '#common/widgets/menus/menuButtons';
import { App } from '#core/App';
import { TujianListItemRender } from './PosterListItemRander.ts';
import { PosterListView } from './PosterListView.ts';

/** The three handbooks: of clothes, of suits, and of levels. */
export class TujianListView extends PosterListView {
  protected override getListItemRender(): typeof TujianListItemRender {
    return TujianListItemRender;
  }

  override open(): void {
    super.open(TuJianBtnList);
  }

  protected override eventFunc(): void {
    App.getModel('ClosetModel').addEventListen(ClosetEvents.ILLUSTRATED_UPDATE_CLOTHE, this.updataList, this);
    const handbook = App.getModel('IllustratedModel');
    handbook.addEventListen(IllustratedEvents.ILLUSTRATION_INFO_CHANGE, this.updataList, this);
    handbook.addEventListen(IllustratedEvents.ILLUSTRATION_GETAWARD_CHANGE, this.updataList, this);
    super.eventFunc();
  }
}
