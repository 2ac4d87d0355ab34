export interface Instructor {
  first_name?: string;
  last_name?: string;
  /** Key of the instructor's page. */
  slug?: string;
  degree?: string;
  profile_picture?: string;
}
