/*
 * Defines a named fragment that other documents can spread to select a form field's properties.
 */
import { gql } from '@apollo/client';

export const FORM_FIELD = gql`
  fragment formField on FormField {
    id
    status
    name
    type
    label {
      input
      inputSearch
      search
      post
      buttonLabelLabel
    }
    options
    editable
    required
    values
    validationRegex
    security
  }
`;
