export enum eMailType {
  normal = 1,
}

export enum eMailStatus {
  no_read = 0,
  has_read = 1,
}

/** Whether a mail's attachments were collected. */
export enum eMailAttStatus {
  no_get = 0,
  has_get = 1,
}

/** What the request to delete mails is about. */
export enum eMailDellType {
  del_by_id = 1,
  del_all_read_or_get = 2,
}

/** What the request to collect attachments is about. */
export enum eMailGetType {
  get_att_by_id = 1,
  get_all_att = 2,
}
