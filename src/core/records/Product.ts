import type { Instructor } from './Instructor';
import type { PreviewCollection } from './PreviewCollection';
import type { ProductPictures } from './ProductPictures';
import type { SaleCampaign } from './SaleCampaign';

export type AttributeType =
  'course' | 'video' | 'text' | 'exam' | 'podcast' | 'blind' | 'audiobook';

/** The stages that a course passes through before it is on sale, in order. */
export type ProductionStage =
  'planning' | 'start_recording' | 'recording' | 'editing' | 'quality_inspection' | 'publishing';

export interface ProductDuration {
  hours?: number;
  minutes?: number;
  in_minutes?: number;
  rounded_in_hour?: number;
}

export interface DownloadLink {
  url?: string;
  /** Shown as it comes, such as "3 MB". */
  size?: string;
}

interface LearningObjective {
  id: number;
  /** May hold HTML. */
  objective?: string;
  /** Lower comes first. */
  priority?: number;
}

export interface ProductPrerequisite extends ProductPictures {
  id: number;
  type: 'course' | 'software';
  title?: string;
}

/** A course as its own page describes it. Lists carry the lighter `ProductCard`. */
export interface Product extends ProductPictures {
  id: number;
  sku?: string;
  slug?: string;
  title?: string;
  ext_title_short?: string;
  attribute_type?: AttributeType;

  /** Anything but "published" means that the course is not on sale yet. */
  status?: string;
  progress_status?: ProductionStage | 'published' | 'unPublished';
  published_at?: string;
  /** Free text. */
  estimated_publish_time?: string;

  /** In toman; 0 is free. */
  price?: number;
  sorv_festival?: SaleCampaign;
  has_auxiliary_product?: boolean;
  /** The item that is posted with the course, and how many are in stock. */
  auxiliary_product?: { inventory?: number };

  rating?: { rate?: number; total?: number };
  sold_count?: number;
  commentCount?: number;
  lessons_count?: number;
  examCount?: number;
  jobCount?: number;
  practiceCount?: number;
  hasCertificate?: boolean;
  duration?: ProductDuration;

  instructors?: Instructor[];
  categories?: { id: number; name?: string }[];
  /** HTML. */
  description_data?: { description?: string };
  klo?: LearningObjective[];
  product_prerequisites?: ProductPrerequisite[];
  preview?: {
    /** The free lessons serve as the preview. */
    show_demo?: boolean;
    collections?: PreviewCollection[];
    /** The planned topics of an unpublished course, as HTML. */
    description_list?: string;
  };
  course_content?: { has_pdf?: boolean; has_file?: boolean; has_reference?: boolean };
  download_links?: {
    note_download?: DownloadLink;
    file_download?: DownloadLink;
    tools_download?: DownloadLink;
  };
  supplementary_content_counts?: {
    summary?: number;
    course_summary?: number;
    glossary?: number;
    related_jobs?: number;
    transcript?: number;
  };
  cover_video?: { '480'?: string; '720'?: string };
}
