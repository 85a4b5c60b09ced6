/**
 * The avatar's skeletons come in archives, <archive>.bin, numbers little-endian:
 *
 *   u16                    length of the range table in bytes
 *   (u32 offset, u32 length) ...   ranges of the payload that are scrambled, counted from its start
 *   payload                a ZIP with N_ske.json, N_tex.json and N_tex.png of each skeleton N
 *
 * Every byte in a range is combined with this one by exclusive or.
 */
export const SCRAMBLE = 0x6d;
