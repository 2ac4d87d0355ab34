export interface SubCategory {
  id: number;
  name?: string;
  slug?: string;
}

/** A top-level subject of the catalogue. */
export interface Category {
  id: number;
  name?: string;
  childs?: SubCategory[];
}
