import { useEffect } from 'react';
import { noteOwnListChange } from './ownCourseChanges';

/** The platform puts a course on top of the last viewed ones when its page asks for it. */
export function useNoteVisit(productId: number | undefined) {
  useEffect(() => {
    if (productId !== undefined) noteOwnListChange('userRecentViewProduct');
  }, [productId]);
}
