import { CombinedGraphQLErrors } from '@apollo/client';
import { useLazyForm, useRefetchForm } from 'app/graphql/hooks/forms';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useCallback, useState } from 'react';
import { conflictInputName } from './textConflicts';
import type { EditorState, SavedPost, ValidationError } from './types';
import { findMissing } from './validate';

interface Options {
  getState: () => EditorState;
  flushInputs: () => ValidationError[];
  saved?: SavedPost | null;
  isPrivate: boolean;
  isAdmin: boolean;
  /** Fetches changes that were made elsewhere. Resolves to the names of the texts with a conflict. */
  checkForChanges: () => Promise<readonly string[]>;
}

/** Validates a post before it is published, and keeps the errors that the server returns. */
export function useValidation({
  getState,
  flushInputs,
  saved,
  isPrivate,
  isAdmin,
  checkForChanges,
}: Options) {
  const { getForm } = useLazyForm();
  const refetchForm = useRefetchForm();
  const [validationErrors, setValidationErrors] = useState<readonly ValidationError[]>([]);

  // A private post without a draft has no form. The state may still have the form of a folder.
  const getFormId = useCallback(
    () => saved?.form?.id ?? (isPrivate ? null : getState().formId),
    [saved, isPrivate, getState],
  );

  const validatePost = useCallback(async () => {
    const unfinished = flushInputs();
    const formId = getFormId();
    const form = formId ? (await getForm({ formId })).getForm : null;
    const missing = findMissing({ state: getState(), saved }, form?.fields ?? [], isAdmin);
    const errors = [...missing, ...unfinished];
    setValidationErrors(errors);
    return errors.length === 0;
  }, [getState, flushInputs, saved, isAdmin, getForm, getFormId]);

  const message = useTranslate({ id: 'choose_text' });
  const checkForConflicts = useCallback(async () => {
    const names = await checkForChanges();
    if (names.length > 0)
      setValidationErrors(names.map((name) => ({ inputName: conflictInputName(name), message })));
    return names.length === 0;
  }, [checkForChanges, message]);

  const translateAndSetValidationErrors = useCallback(
    (error: unknown) => {
      const extensions = CombinedGraphQLErrors.is(error) ? error.errors[0]?.extensions : undefined;
      const entries = Array.isArray(extensions?.errors) ? (extensions.errors as ServerError[]) : [];
      const refused = entries.filter(({ type }) => type === 'InvalidFormValue');
      setValidationErrors(refused);
      // The form may have a new required field.
      const formId = getFormId();
      if (refused.length > 0 && formId) refetchForm(formId);
      return refused.length > 0;
    },
    [getFormId, refetchForm],
  );

  return { validatePost, checkForConflicts, validationErrors, translateAndSetValidationErrors };
}

type ServerError = ValidationError & { type: string };
