import { exploreApi } from '#/core/api/exploreApi';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { useSubjectSection } from './useSubjectSection';

interface TreeSection {
  persistKey: string;
  parentId: number;
  /** How many of the parent's children get a tab. */
  count: number;
}

/** A subject whose parts the platform's tree names; none when it lacks the category. */
export function useTreeSection({ count, ...subject }: TreeSection) {
  const [tree, { isLoading }] = useAwaited(
    exploreApi.categories(),
    ({ data }) => data,
    hardlyChanges,
  );
  const parent = tree?.find(({ id }) => id === subject.parentId);
  const subcategories = parent?.childs?.slice(0, count) ?? [];
  const section = useSubjectSection({ ...subject, parent, subcategories });
  return { ...section, isLoading: isLoading || section.isLoading };
}
