import { TextSection } from './sections/TextSection';

/**
 * What the gallery shows, by title, in order. To add something: a component in `sections/`, built
 * of `Specimens`, and a line here. `npm run gallery -- --port 8090` serves the page; its address
 * takes `?section=Text&theme=dark`.
 */
export const sections = {
  Text: TextSection,
};

export type SectionName = keyof typeof sections;
