interface FilledPost {
  content: { form: unknown };
}

/** Returns a copy of the post with another value in one form field. */
export function withFormValue<Post extends FilledPost>(post: Post, name: string, value: unknown): Post {
  const form = { ...(post.content.form as object | null), [name]: { name, value } };
  return { ...post, content: { ...post.content, form } };
}
