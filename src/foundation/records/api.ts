/** The envelope of most identity endpoints. */
export interface ApiResponse<Data = unknown> {
  /** 1 when the request was done, anything else when it was refused. */
  status: number;
  data: Data;
  message?: string;
}

/** What every client rejects with. It is empty after the client itself has told the member. */
export interface ApiError {
  code?: number | string;
  status?: number;
  name?: string;
  message?: unknown;
  /** What is wrong, by field. */
  errors?: Record<string, string>;
  data?: unknown;
}
