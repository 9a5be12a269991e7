interface FilledPost {
  content: { form: unknown };
}

/** The post with another value in one field of its form. */
export function withFormValue<Post extends FilledPost>(post: Post, name: string, value: unknown): Post {
  const form = { ...(post.content.form as object | null), [name]: { name, value } };
  return { ...post, content: { ...post.content, form } };
}
