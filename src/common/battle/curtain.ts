/** What curtains are made of: the hem with its lamps, and the velvet. */
export const CURTAIN = ['pic_hentiaodi_jpg', 'pic_di_jpg'] as const;
