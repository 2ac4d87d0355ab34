import { DomTravers } from './DomTravers';

/** The editor's HTML without the blank lines before and after the text; those between stay. */
export function cleanEditorHtml(html: string): string {
  const walker = new DomTravers(html);
  let count = 0;
  let last = 0;
  while (walker.next()) {
    if (!walker.isValidNode()) continue;
    count += 1;
    if (walker.filterContent()) last = count;
    else if (last === 0) walker.replaceInnerHtml('');
  }

  if (last > 0) {
    walker.moveFirst();
    for (let place = 0; walker.next(); ) {
      if (!walker.isValidNode()) continue;
      place += 1;
      if (place > last) walker.replaceInnerHtml('');
    }
  }

  walker.moveFirst();
  return walker.getInnerHtml().replaceAll('<p></p>', '');
}
