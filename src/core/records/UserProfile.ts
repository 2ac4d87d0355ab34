export interface EducationEntry {
  /** A key of the profile's `educations_degree`. */
  degree?: string;
  /** A position in the profile's `educations`, as text. */
  field?: string;
  /** The university's name. */
  name?: string;
  /** Jalali, "1402/7/1". */
  start_date?: string;
  /** Empty or absent while the studies go on. */
  end_date?: string;
  type?: string;
}

export interface ProfileUser {
  first_name?: string;
  last_name?: string;
  first_name_en?: string;
  last_name_en?: string;
  mobile?: string;
  email?: string;
  /** A key of the profile's `gender`. */
  gender?: number | string;
  birthday?: string;
  city_id?: number;
  province_id?: number;
  address?: string;
  zip_code?: string;
  national_code?: number | string;
  /** The chosen interests, name by id. */
  interests?: Record<string, string>;
  education?: EducationEntry[] | Record<string, EducationEntry>;
  /** 1 when confirmed. */
  is_mobile_confirm?: number;
  is_email_confirm?: number;
  /** The wallet's credit in toman. */
  balance?: number | string;
}

export interface UserProfile {
  user?: ProfileUser;
  /** Titles by id. */
  gender?: Record<string, string>;
  interests?: { id: number; name?: string }[];
  /** Fields of study by id: their places, where it is a list. */
  educations?: { name?: string }[] | Record<string, { name?: string }>;
  /** Titles by id. */
  educations_degree?: Record<string, string>;
}
