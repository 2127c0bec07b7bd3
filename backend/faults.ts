/** Why a request was refused. The clients go by the status; on a refused listener they go by gRPC's number instead. */
export const statuses = {
  INVALID_ARGUMENT: { http: 400, grpc: 3 },
  NOT_FOUND: { http: 404, grpc: 5 },
  ALREADY_EXISTS: { http: 409, grpc: 6 },
  PERMISSION_DENIED: { http: 403, grpc: 7 },
  FAILED_PRECONDITION: { http: 400, grpc: 9 },
  ABORTED: { http: 409, grpc: 10 },
  INTERNAL: { http: 500, grpc: 13 },
  UNAVAILABLE: { http: 503, grpc: 14 },
  UNAUTHENTICATED: { http: 401, grpc: 16 },
}
export type Status = keyof typeof statuses

export class Fault extends Error {
  constructor(
    readonly status: Status,
    message: string,
  ) {
    super(message)
  }
}

/** What a client is told. An unexpected error's text stays in the log, since it may hold anything. */
export function describeFault(error: unknown) {
  if (error instanceof Fault) {
    return { status: error.status, message: error.message, code: statuses[error.status].http }
  }
  console.error(error)
  return { status: 'INTERNAL' as const, message: 'Internal error', code: 500 }
}
