import { BaseModel } from '#core/ctrl/BaseModel';

/** What `CommModel` tells. */
export class CommEvents extends BaseModel {
  static readonly CLIENT_DATA_CHANGE = 'client_data_change';
}
