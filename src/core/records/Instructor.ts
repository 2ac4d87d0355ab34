export interface Instructor {
  first_name?: string | null;
  last_name?: string | null;
  /** Key of the instructor's page. */
  slug?: string;
  degree?: string | null;
  profile_picture?: string | null;
}
