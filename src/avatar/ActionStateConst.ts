/** The body's animations: each mood, and the same while talking. */
export const ActionStateConst = {
  IDLE: 'idle',
  IDLE_SAY: 'idle_say',
  BEI_SHANG: 'beishang',
  BEI_SHANG_SAY: 'beishang_say',
  FENNU: 'fennu',
  FENNU_SAY: 'fennu_say',
  HAIXUAN: 'haixuan',
  HAIXUAN_SAY: 'haixuan_say',
  HAPPY: 'happy',
  HAPPY_SAY: 'happy_say',
} as const;
