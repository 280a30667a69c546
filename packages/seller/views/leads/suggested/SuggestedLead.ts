/** Somebody whom a listing may suit, though they haven't asked: a bonus. */
export interface SuggestedLead {
  readonly lead_id: number | string;
  /** The listing. */
  readonly service_object_id: number | string;
  readonly created_at?: string;
  /** "Leads::Rent", "Leads::NewProjects", or of a resale. */
  readonly service?: string;
  readonly buyer_profile_uuid?: string;
  readonly buyer_name?: string;
  readonly seller_uuid?: string;
  /** In the list of all services: whether it has found its place. */
  readonly isSuggestedLead?: boolean;
  readonly [field: string]: unknown;
}

/** With what its listing's card shows. */
export interface SuggestedLeadCard extends SuggestedLead {
  readonly type: string;
  readonly name: string;
  readonly bhkInfo: string;
  readonly coverImageUrl: string;
  readonly builtUpArea: string;
  readonly price: string;
  readonly address: string;
}
