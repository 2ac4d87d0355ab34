let count = 0;

/** Whether a sheet lies over the page in view. */
export const isSheetOpen = () => count > 0;

/** Counts a sheet as open until the returned function is called. */
export function noteOpenSheet(): () => void {
  count++;
  return () => {
    count--;
  };
}
