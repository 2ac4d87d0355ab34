/** False when there is no room for it: what somebody does or writes must not end in that. */
export function tryToStore(write: () => void): boolean {
  try {
    write();
    return true;
  } catch (error) {
    console.warn('Something can’t be stored', error);
    return false;
  }
}
