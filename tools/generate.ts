/**
 * Generates the types for requests to the platform: the schema's enums (`__generated__/globalTypes`), its lists
 * (`__generated__/lists`), the variables and results of every operation (`__generated__/operations`), and the ids of
 * the English texts (`__generated__/phrases`).
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { codegen } from '@graphql-codegen/core';
import * as operationTypes from '@graphql-codegen/typescript-operations';
import { uniq } from 'es-toolkit';
import {
  type DocumentNode,
  extendSchema,
  GraphQLError,
  type GraphQLSchema,
  getNamedType,
  getNullableType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
  parse,
  printSchema,
  Source,
  validateSchema,
} from 'graphql';
import { typeDefs } from '../app/graphql/client/typeDefs';
import { phrases } from '../platform/domains/settings/phrases';
import { readSchema } from '../platform/schema';

const ROOT = join(import.meta.dirname, '..');
const GENERATED = join(ROOT, '__generated__');

function enumerations(schema: GraphQLSchema) {
  return Object.values(schema.getTypeMap())
    .filter((type) => isEnumType(type) && !type.name.startsWith('__'))
    .map((type) => {
      const values = isEnumType(type) ? type.getValues().map(({ name }) => name) : [];
      const members = values.map((value) => `  ${value}: '${value}',`).join('\n');
      return `export const ${type.name} = {\n${members}\n} as const;\nexport type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];\n`;
    })
    .join('\n');
}

/** Maps each paged field, one whose type has a cursor, to the list beside that cursor. */
function pagedLists(schema: GraphQLSchema) {
  const fields = Object.values(schema.getQueryType()?.getFields() ?? {});
  const rowsOf = fields.flatMap(({ name, type }) => {
    const answer = getNamedType(type);
    const { cursor, ...others } = isObjectType(answer) ? answer.getFields() : {};
    const rows = cursor && Object.values(others).find((other) => isListType(getNullableType(other.type)));
    return rows ? [[name, rows.name]] : [];
  });
  return Object.fromEntries(rowsOf);
}

/**
 * The fields that are a list in every type. Matched by name only, since other servers may name the types differently.
 */
function plainLists(schema: GraphQLSchema) {
  const fields = Object.values(schema.getTypeMap()).flatMap((type) =>
    isObjectType(type) && !type.name.startsWith('__') ? Object.values(type.getFields()) : [],
  );
  const isList = ({ type }: (typeof fields)[number]) => isNonNullType(type) && isListType(type.ofType);
  const others = new Set(fields.filter((field) => !isList(field)).map(({ name }) => name));
  return uniq(fields.map(({ name }) => name).filter((name) => !others.has(name)));
}

/** Types that have the same name on every tenant's server. */
const SHARED_TYPES = [
  ...['Atom', 'Attachment', 'ChatMessage', 'Folder', 'Notification', 'Post', 'PostComment', 'PostContent'],
  ...['Room', 'SavedSearch', 'SearchEntity', 'Subscriptions', 'User', 'UserClientSettings'],
];

function checkFragments(location: string, { definitions }: DocumentNode) {
  for (const definition of definitions) {
    if (definition.kind !== 'FragmentDefinition') continue;
    const type = definition.typeCondition.name.value;
    if (SHARED_TYPES.includes(type)) continue;
    throw new Error(
      `${location}: other servers have another name for ${type}, so they reject a fragment on it. Share the selection as a string, as in useTaskPages.ts.`,
    );
  }
}

/** A document whose type annotation names another operation would compile, and give its hook the wrong fields. */
function checkTypes(location: string, { definitions }: DocumentNode, textBefore: string) {
  const annotation = /TypedDocumentNode<([^;]*)>\s*=\s*$/.exec(textBefore)?.[1];
  const operation = definitions.find((definition) => definition.kind === 'OperationDefinition');
  if (!annotation || !operation?.name) return;
  // The generator writes "CSV" in a name as "Csv".
  const type = `${operation.name.value}${operation.operation}`.toLowerCase();
  const named = annotation.match(/\w+(Query|Mutation|Subscription)(?=(Variables)?\b)/g) ?? [];
  const wrong = named.find((name) => name.toLowerCase() !== type);
  if (wrong) throw new Error(`${location}: the document of ${operation.name.value} has the type ${wrong}.`);
}

/**
 * Reads the documents from template literals. An embedded `${…}` is either a document of another module or a
 * selection.
 */
function documents() {
  const files = readdirSync(join(ROOT, 'app'), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => ({ location: `app/${file}`, text: readFileSync(join(ROOT, 'app', file), 'utf8') }));
  const selections = new Map(
    files.flatMap(({ text }) =>
      [...text.matchAll(/\bconst (\w+) = `([^`]*)`/g)].map(([, name, selection]) => [
        name,
        selection?.replaceAll('\n', ' '),
      ]),
    ),
  );
  return files.flatMap(({ location, text }) =>
    [...text.matchAll(/\bgql`([^`]*)`/g)].map(({ 1: body = '', index }) => {
      // Keeps the line numbers of the file, which errors refer to.
      const linesBefore = text.slice(0, index).replace(/./g, '');
      const whole = body.replace(/\$\{([^}]*)\}/g, (_, name) => selections.get(name) ?? '');
      const document = parse(new Source(linesBefore + whole, location));
      checkFragments(location, document);
      checkTypes(location, document, text.slice(0, index));
      return { location, document };
    }),
  );
}

// Prints the place in the document. The stack would only name this file.
process.once('uncaughtException', (error) => {
  console.error(error instanceof GraphQLError ? String(error) : error);
  process.exit(1);
});

const schema = extendSchema(readSchema(), parse(typeDefs));
const [fault] = validateSchema(schema);
if (fault) throw fault;

mkdirSync(GENERATED, { recursive: true });
writeFileSync(join(GENERATED, 'globalTypes.ts'), enumerations(schema));
writeFileSync(
  join(GENERATED, 'lists.ts'),
  `/** The fields that return pages, each with the name of its rows. */
export const rowsOf = ${JSON.stringify(pagedLists(schema), null, 2)};

/** The fields that are always a list, never null. */
export const plainLists = ${JSON.stringify(plainLists(schema), null, 2)};
`,
);
writeFileSync(
  join(GENERATED, 'phrases.ts'),
  `/** Every text in English by its id. */
export const english = ${JSON.stringify(phrases, null, 2)};
export type PhraseId = keyof typeof english;
`,
);
const allDocuments = documents();
const operationNames = allDocuments.flatMap(({ document }) =>
  document.definitions.flatMap((part) =>
    part.kind === 'OperationDefinition' ? (part.name?.value ?? []) : [],
  ),
);
const operations = await codegen({
  filename: 'operations.ts',
  schema: parse(printSchema(schema)),
  schemaAst: schema,
  documents: allDocuments,
  config: {
    scalars: { JSON: 'unknown' },
    enumType: 'const',
    enumValues: './globalTypes',
    nonOptionalTypename: true,
    skipTypeNameForRoot: true,
    useTypeImports: true,
  },
  plugins: [{ operationTypes: {} }],
  pluginMap: { operationTypes },
});
// Other modules import the enums from their own module.
writeFileSync(
  join(GENERATED, 'operations.ts'),
  `${operations.replace(/^export \{.*\};$/gm, '')}
/** The names of all operations. */
export type OperationName = ${operationNames.map((name) => `'${name}'`).join(' | ')};
`,
);
