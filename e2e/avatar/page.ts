import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { avatarServices } from '#avatar/services';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { configServices } from '#config/services';
import { App } from '#core/App';
import { clock, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { startEngine } from '#engine/paint/start';

/** The heroine with the demo world's real files. Time passes only by hand: drawing her takes long here. */
globalThis.requestAnimationFrame = () => 0;
const { readFile } = resources;
resources.readFile = url => readFile(`/${url}`);
App.provide({ ...configServices, ...avatarServices });
const painter = await startEngine(document.getElementById('game')!, { designWidth: 720, designHeight: 1280 });
await resources.loadList('default.res.json');
await resources.loadList('load_group/res_game_core.json');

async function until(isDone: () => boolean): Promise<void> {
  while (!isDone()) {
    clock.step(1000 / 60);
    await new Promise(done => setTimeout(done));
  }
}

resources.loadGroup('res_game_core');
await until(() => resources.get('config_cfg') !== null);
App._C.init();
await until(() => App._C.bInited());

const data = new AvatarDBData();
data.initData({ dbName: 'body', autoClean: false, dbType: 1, autoPlayEffect: 'idle', bShowClotheEff: true });
const avatar = stage.addChild(Object.assign(new AvatarDBEffect(data), { x: 360, y: 1000 }));

const tools = {
  garments: () => ClosetConfHelp.getClotheList().map(row => row.id),

  async wear(id: number): Promise<void> {
    data.setDress(id);
    await until(() => avatar.bDressCompleted && !data.bChange);
  },

  /** Red, green and blue at a point of the stage. */
  colorAt(x: number, y: number): number[] {
    stage.validate();
    painter.paint(stage);
    const pen = new OffscreenCanvas(1, 1).getContext('2d')!;
    const { ratio, renderer } = painter;
    pen.drawImage(renderer.canvas, -x * ratio, -y * ratio);
    return [...pen.getImageData(0, 0, 1, 1).data.subarray(0, 3)];
  },
};

declare global {
  var heroine: typeof tools;
}
globalThis.heroine = tools;
