/*
 * Answers GraphQL posts by running them against the schema with one field resolver shared by all
 * requests. For each field it tries the data of a `next` rule, then an area's resolver, and last
 * the parent's own property. The request itself serves as the GraphQL context, which is how a
 * resolver reaches the world and the rule.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import {
  defaultFieldResolver,
  type GraphQLFieldResolver,
  graphql,
  responsePathAsArray,
} from 'graphql';
import type { Area, Resolver } from './Area';
import { GRAPHQL_ENDPOINTS, type GraphQLBody } from './readOperation';
import { schema } from './schema';

export function answerGraphQL(service: FastifyInstance, areas: Area[]) {
  const fieldResolver = createFieldResolver(collectResolvers(areas));

  for (const endpoint of GRAPHQL_ENDPOINTS) {
    service.post<{ Body: GraphQLBody | undefined }>(endpoint, async (request) => {
      // A missing query becomes an empty text, which graphql reports as a syntax error in `errors`
      // instead of throwing.
      const answer = await graphql({
        schema,
        source: String(request.body?.query ?? ''),
        operationName: request.body?.operationName,
        variableValues: request.body?.variables,
        rootValue: request.rule?.data,
        contextValue: request,
        fieldResolver,
      });
      if (answer.errors && request.logged) {
        request.logged.errors = answer.errors.map((error) => error.toJSON());
        for (const { message } of answer.errors) request.world.say(`GraphQL error: ${message}`);
      }
      return answer;
    });
  }
}

/** Every area's resolvers, by "Type.field". */
function collectResolvers(areas: Area[]) {
  const resolvers = new Map<string, Resolver>();
  for (const [type, fields] of areas.flatMap((area) => Object.entries(area.resolvers ?? {}))) {
    for (const [field, resolver] of Object.entries<Resolver>(fields)) {
      const name = `${type}.${field}`;
      // Without this the later area would silently replace the earlier one's resolver.
      if (resolvers.has(name)) throw new Error(`Two areas resolve ${name}.`);
      resolvers.set(name, resolver);
    }
  }
  return resolvers;
}

function createFieldResolver(
  resolvers: Map<string, Resolver>,
): GraphQLFieldResolver<unknown, FastifyRequest> {
  return (parent, args, request, info) => {
    // What a `next` rule supplies is answered as given, all the way down.
    const given = request.rule?.data;
    // The path of a nested field such as me.orders.0.id begins with `me`, so everything below a
    // supplied root skips the areas too. `in` looks for the key, so `{ me: null }` counts as
    // supplied.
    if (given && String(responsePathAsArray(info.path)[0]) in given) {
      return defaultFieldResolver(parent, args, request, info);
    }

    const resolver = resolvers.get(`${info.parentType.name}.${info.fieldName}`);
    if (resolver) return resolver(parent as never, args as never, request);
    // Null without an error would pass for a success with many callers.
    if (info.parentType === schema.getMutationType()) {
      throw new Error(`The local service doesn't carry out ${info.fieldName} yet.`);
    }
    return defaultFieldResolver(parent, args, request, info);
  };
}
