import { type ProtoMap, protosById } from '#proto/ProtoMap';
import type { ProtoMapEntry } from '#proto/ProtoMapEntry';
import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    ProtoMap: typeof ProtoMap;
    ProtoMapByID: ProtoMapByID;
  }
}

/** Finds the catalogue's entry for an arriving frame. */
export class ProtoMapByID extends SingtonClass {
  readonly Protos = protosById;

  getProtosByID(id: number): ProtoMapEntry | undefined {
    return this.Protos[id];
  }
}
