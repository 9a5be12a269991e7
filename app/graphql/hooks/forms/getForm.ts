/*
 * Holds the query for a single form and the types derived from it, so a changed selection changes
 * FormDefinition and FormField too.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetFormQuery, GetFormQueryVariables } from '__generated__/operations';

/**
 * Kept as a string because both GET_FORM and GET_FORMS insert it into their own field selection.
 */
export const FORM_FIELD = `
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
`;

export const GET_FORM: TypedDocumentNode<GetFormQuery, GetFormQueryVariables> = gql`
  query GetForm($formId: Int!) {
    getForm(formId: $formId) {
      id
      status
      fields {
        ${FORM_FIELD}
      }
      options {
        disableHashtags
        disableMentions
        titleLabel
      }
    }
  }
`;

export type FormDefinition = GetFormQuery['getForm'];
export type FormField = FormDefinition['fields'][number];
