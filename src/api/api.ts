import { Emitter } from '#/utils/emitter'
import {
  AccountApi,
  AdminApi,
  AssetApi,
  BodyMeasurementApi,
  ChatApi,
  DeviceInfoApi,
  ExerciseApi,
  FeaturedRoutineApi,
  FollowApi,
  InfoApi,
  NotificationApi,
  PostsApi,
  PostsCommentApi,
  PrivacyApi,
  ProfileApi,
  RoutineApi,
  TrainerPupilApi,
  TrainingBandApi,
  TrainingSettingsApi,
  UserApi,
  VersionInfoApi,
  WeightMeasurementApi,
  WorkoutApi,
  WorkoutProgramApi,
  WorkoutProgramSessionApi,
} from './generated'
import {
  Configuration,
  type FetchAPI,
  type FormFile,
  type RequestContext,
  type ResponseContext,
} from './runtime/configuration'

/** What the app tells the client at its start. The functions are called at every request. */
export interface ApiSettings {
  basePath: string
  /** Gives nothing or an empty text while nobody is signed in. */
  accessToken: () => string | undefined
  /** Aborted when the token's user leaves. */
  session: () => AbortSignal
  appVersion: () => string
  language: () => string
  fetchApi: FetchAPI
  formFile: FormFile
}

export interface ApiEvents {
  preRequest: RequestContext
  postResponse: ResponseContext
}

/** What the backend says when it refuses: `code` for programs, `message` for people. */
export interface Refusal {
  code?: string
  message?: string
}

const settings: Partial<ApiSettings> = {}

export function configureApi(changes: Partial<ApiSettings>) {
  Object.assign(settings, changes)
}

const emitter = new Emitter<ApiEvents>()

const configuration = new Configuration({
  get basePath() {
    return settings.basePath
  },
  get headers() {
    return {
      ...(settings.appVersion && { 'app-version': settings.appVersion() }),
      ...(settings.language && { 'accept-language': settings.language() }),
    }
  },
  get fetchApi() {
    return settings.fetchApi
  },
  get formFile() {
    return settings.formFile
  },
  accessToken: () => settings.accessToken?.(),
  session: () => settings.session?.(),
  middleware: [
    {
      // Whatever these two completed with would replace the request or the response.
      async pre(context) {
        emitter.emit('preRequest', context)
      },
      async post(context) {
        emitter.emit('postResponse', context)
      },
    },
  ],
})

/** The one way to the backend: a member per group of operations. */
export const Api = {
  emitter,
  Configuration: configuration,

  Exercise: new ExerciseApi(configuration),
  Workout: new WorkoutApi(configuration),
  Measurement: new BodyMeasurementApi(configuration),
  Weight: new WeightMeasurementApi(configuration),
  Routine: new RoutineApi(configuration),
  FeaturedRoutine: new FeaturedRoutineApi(configuration),
  Account: new AccountApi(configuration),
  Admin: new AdminApi(configuration),
  Notification: new NotificationApi(configuration),
  User: new UserApi(configuration),
  TrainingSettings: new TrainingSettingsApi(configuration),
  Info: new InfoApi(configuration),
  VersionInfo: new VersionInfoApi(configuration),
  WorkoutProgram: new WorkoutProgramApi(configuration),
  WorkoutProgramSession: new WorkoutProgramSessionApi(configuration),
  TrainingBand: new TrainingBandApi(configuration),
  Follow: new FollowApi(configuration),
  Posts: new PostsApi(configuration),
  PostComment: new PostsCommentApi(configuration),
  Privacy: new PrivacyApi(configuration),
  DeviceInfo: new DeviceInfoApi(configuration),
  Chat: new ChatApi(configuration),
  Profiles: new ProfileApi(configuration),
  Cooperation: new TrainerPupilApi(configuration),
  Assets: new AssetApi(configuration),

  /** Reads why the backend refused; nothing for any other failure. Works once per failure. */
  getE(error: unknown): Promise<Refusal> | undefined {
    return error instanceof Response ? error.json() : undefined
  },

  /** Returns the function that ends this subscription. */
  addListener<Event extends keyof ApiEvents>(
    event: Event,
    listener: (payload: ApiEvents[Event]) => void,
  ): () => void {
    return emitter.on(event, listener)
  },
}

/** Whether the backend has answered, and would say the same again. */
export const isRefusal = (failure: unknown) => failure instanceof Response && failure.status < 500

/** As `getE`, also for a refusal whose body can't be read. */
export async function refusalOf(failure: unknown): Promise<Refusal | undefined> {
  return Api.getE(failure)?.catch(() => undefined)
}
