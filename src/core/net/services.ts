/*
 * Names the connection's services and pairs each with a function, so building this table fetches
 * no instance.
 */
import { ProtoMap } from '#proto/ProtoMap';
import { HttpSender } from './HttpSender.ts';
import { ProtoMapByID } from './ProtoMapByID.ts';
import { Session } from './Session.ts';
import { Socket } from './Socket.ts';

/** The services of the connection, for `App.provide`. */
export const netServices = {
  Http: () => HttpSender.getInstance(),
  ProtoMap: () => ProtoMap,
  ProtoMapByID: () => ProtoMapByID.getInstance(),
  // Constructing a Session subscribes it to socket closes and broken lines; before that it hears
  // neither.
  Session: () => Session.getInstance(),
  Socket: () => Socket.getInstance(),
};
