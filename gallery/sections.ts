/// <reference types="expo/types/metro-require" />
import { type ComponentType, lazy } from 'react';

type SectionFile = Record<string, ComponentType>;

const files = require.context('./sections', false, /Section\.tsx$/, 'lazy');

/**
 * What the gallery shows, by title: a component `XSection`, built of `Specimens`, in every file
 * `sections/XSection.tsx`. Each is loaded when it is opened, so a broken one hides no other.
 * `npm run gallery -- --port 8090` serves the page; its address takes `?section=Text&theme=dark`.
 */
export const sections = new Map(
  files.keys().map((path) => {
    const title = path.slice('./'.length, -'Section.tsx'.length);
    const load = async () => {
      const file = await files<Promise<SectionFile>>(path);
      return { default: file[`${title}Section`] ?? (() => null) };
    };
    return [title, lazy(load)];
  }),
);
