/** How the guests look in their photographs, and where these were taken. */
const PORTRAITS = [
  { who: 'student', at: 'books', tape: 'mint', note: 'sky', size: 0.5, crown: 36 },
  { who: 'grandmother', at: 'flower', tape: 'lilac', note: 'lilac', size: 0.56, crown: 44 },
  { who: 'officeWorker', at: 'cafe', tape: 'butter', note: 'butter', size: 0.44, crown: 30 },
] as const;

const CAST = 'assets/ui/places/cast/';
const ALBUM = 'assets/ui/places/guests/';

export function portraitOf(guestId: number) {
  const { who, at, tape, note, size, crown } = PORTRAITS[(guestId - 1) % PORTRAITS.length]!;
  return {
    head: `${CAST}${who}_head.png`,
    body: `${CAST}${who}.png`,
    happy: `${CAST}${who}_happy.png`,
    place: `${ALBUM}${at}.jpg`,
    tape: `${ALBUM}tape_${tape}.png`,
    note: `${ALBUM}note_${note}.png`,
    /** Of the person in the picture, and how far down the crown is. */
    size,
    crown,
  };
}
