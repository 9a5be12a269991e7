/*
 * Selects the fields of an `Atom` for documents that include this fragment and spread
 * `...atomDetailsFields`.
 */
import { gql } from '@apollo/client';

export const ATOM_DETAILS_FIELDS = gql`
  fragment atomDetailsFields on Atom {
    id
    url
    name
    type
    width
    height
    thumbnails
    visible
    isCover
    note
    fileSize
    fileExtension
    provisionedUrl
    draft
    required
  }
`;
