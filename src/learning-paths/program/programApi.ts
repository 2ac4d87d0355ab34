/*
 * Describes a program as categories that hold sub-categories that hold products, and fetches the
 * whole tree by slug in one request.
 */
import { http } from '#/core/http/http';
import { path } from '#/core/http/path';

export interface ProgramProduct {
  id: number;
  name?: string;
  photoUrl?: string;
}

export interface ProgramSubCategory {
  /**
   * Must be unique across the program, not just in its category: ProgramCategories keeps the open
   * ids in a single set, so two alike would open together.
   */
  id: number;
  title?: string;
  products?: ProgramProduct[];
}

export interface ProgramCategory {
  id: number;
  name?: string;
  subCategories?: ProgramSubCategory[];
}

/** The platform's courses for a university major. */
interface Program {
  name?: string;
  categories?: ProgramCategory[];
}

export const programApi = {
  getProgram: (slug: string) => http.get<{ data: Program }>({ url: path`v1/programs/${slug}` }),
};
