/** A browser reads out what stands in such a box; a status waits until the reader has finished. */
export const useReadOut = (_text?: string | null | false, role: 'alert' | 'status' = 'alert') => ({
  role,
});
