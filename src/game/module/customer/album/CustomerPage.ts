import type { CustomerEvents } from '#common/events/CustomerEvents';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { List } from '#engine';

type News = Exclude<keyof typeof CustomerEvents, 'prototype'>;

/** A page of the album: a list, which follows some of what the guests do. */
export abstract class CustomerPage extends BaseUxComponent {
  protected abstract readonly news: readonly News[];

  constructor(skin: string) {
    super();
    this.skinName = skin;
  }

  protected abstract items(): readonly unknown[];

  open(): void {
    for (const event of this.news) App.getModel('CustomerModel').addEventListen(event, this.refresh, this);
    this.refresh();
  }

  protected refresh(): void {
    const items = this.items();
    UxUtils.setList(this.part<List>('list'), items);
    this.part('grpEmpty')!.visible = !items.length;
  }
}
