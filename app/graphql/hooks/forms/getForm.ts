import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetFormQuery, GetFormQueryVariables } from '__generated__/operations';
import { FORM_FIELD } from './formField';

export const GET_FORM: TypedDocumentNode<GetFormQuery, GetFormQueryVariables> = gql`
  ${FORM_FIELD}
  query GetForm($formId: Int!) {
    getForm(formId: $formId) {
      id
      status
      fields {
        ...formField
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
