/**
 * A course's certificate, whose id may come as number or text.
 */
export interface Certificate {
  certificate_id?: number | string;
  course_name?: string;
}
