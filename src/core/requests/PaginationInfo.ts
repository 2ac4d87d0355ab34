/** The paging block of a list's reply: the first three fields on v1 lists, the last two on v2 lists. */
export interface PaginationInfo {
  total?: number;
  /** Items per page; some lists send it as a text. */
  limit?: number | string;
  /** Another page follows this one. */
  load_more?: boolean;
  total_pages?: number;
  total_items?: number;
}
