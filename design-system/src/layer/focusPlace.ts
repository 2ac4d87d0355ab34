/** An element, then each one around it, with their places among their neighbours. */
export type Place = { element: Element; index: number; around: Element }[];

const FIELD = 'input:enabled, textarea:enabled';
const REACHABLE = 'a[href], button:enabled, [tabindex="0"]';

export const isThere = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert]');

export function notePlace(start: Element, room: Element): Place {
  const place: Place = [];
  let element = start;
  while (element !== room && element.parentElement) {
    const around = element.parentElement;
    place.push({ element, index: [...around.children].indexOf(element), around });
    element = around;
  }
  return place;
}

/** What can take the focus where an element stood: itself, what came in its stead, or what is closest. */
export function findSuccessor(place: Place): HTMLElement | undefined {
  for (const { element, index, around } of place) {
    const successor = isThere(element) ? element : (around.children[index] ?? around);
    const found = findReachable(successor);
    if (found) return found;
  }
  return undefined;
}

function findReachable(element: Element) {
  // On a phone a field would bring up its keyboard.
  const wanted = matchMedia('(pointer: fine)').matches ? `${REACHABLE}, ${FIELD}` : REACHABLE;
  return [element, ...element.querySelectorAll(wanted)].find(
    (one): one is HTMLElement => one.matches(wanted) && isThere(one),
  );
}
