import { ClosetEvents } from '#common/events/ClosetEvents';
import { ClothesMakeEvents } from '#common/events/ClothesMakeEvents';
import { IllustratedEvents } from '#common/events/IllustratedEvents';
import { PlotEvents } from '#common/events/PlotEvents';
import { ClothBtnList } from '#common/widgets/menus/menuButtons';
import { App } from '#core/App';
import { PosterListView } from './PosterListView.ts';

/** Where clothes come from, and where they go: the shop, the sewing room, and salvage. */
export class ClothsListView extends PosterListView {
  override open(): void {
    super.open(ClothBtnList);
  }

  protected override eventFunc(): void {
    const closet = App.getModel('ClosetModel');
    closet.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.updataList, this);
    closet.addEventListen(ClosetEvents.ADD_CLOTHE, this.updataList, this);
    const story = App.getModel('PlotModel');
    story.addEventListen(PlotEvents.PLOT_NEXT_CHANGE, this.updataList, this);
    story.addEventListen(PlotEvents.PLOT_UPCHAPTER_CHANGE, this.updataList, this);
    const handbook = App.getModel('IllustratedModel');
    handbook.addEventListen(IllustratedEvents.ILLUSTRATION_GETAWARD_CHANGE, this.updataList, this);
    const drawings = App.getModel('ClothesMakeModel');
    drawings.addEventListen(ClothesMakeEvents.MAKE_CLOTHESMAKE_SUCCESS, this.updataList, this);
    drawings.addEventListen(ClothesMakeEvents.MAKE_DRAWINGSE_UPDATA, this.updataList, this);
    super.eventFunc();
  }
}
